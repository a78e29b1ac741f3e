#queue 3000
#depth test
#cull off
#blend alpha

#vertex
#include "surface"

#fragment
#include "painted"
