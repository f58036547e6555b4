/** Opens the local map. It is no secret: the hosted service's keys count use, they hide nothing. */
export const mapKey = "local-map";
