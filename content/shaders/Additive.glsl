#queue 3000
#depth test
#cull off
#blend additive

#vertex
#include "surface"

#fragment
#include "painted"
