// Texture and colours are multiplied by their alpha already.
#queue 3000
#depth test
#cull off
#blend premultiplied

#vertex
#include "surface"

#fragment
#include "painted"
