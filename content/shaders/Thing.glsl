#blend alpha
#depth write
#vertex
#include "tackle"

void main()
{
    handOn(vertexPosition, vertexNormal, vertexPosition.y * 0.13 + vertexPosition.x * 0.05);
}

#fragment
#include "lacquer"
