import type { MultiPolygon, Polygon, Position } from 'geojson';

/**
 * Loads the map library, its heat layer and the outlines of the countries. All are part of the app, so no external
 * server is needed.
 */
export async function loadMapService() {
  const [leaflet, { HeatLayer }, { feature }, { default: world }] = await Promise.all([
    import('leaflet'),
    import('leaflet.heat'),
    import('topojson-client'),
    import('world-atlas/countries-110m.json'),
    import('leaflet/dist/leaflet.css'),
  ]);
  const atlas = world as unknown as Parameters<typeof feature>[0];
  const { countries } = atlas.objects;
  if (!countries) throw new Error('The world atlas contains no country outlines');
  const landShape = feature(atlas, countries);
  const features = 'features' in landShape ? landShape.features : [landShape];
  const outlines = features.flatMap(({ geometry }) => polygonsOf(geometry as Polygon | MultiPolygon));
  return { leaflet: leaflet.default ?? leaflet, HeatLayer, outlines };
}

export type MapService = Awaited<ReturnType<typeof loadMapService>>;

function polygonsOf({ type, coordinates }: Polygon | MultiPolygon) {
  const polygons = type === 'Polygon' ? [coordinates] : coordinates;
  return polygons.map((rings) => rings.map(acrossDateLine));
}

/** Continues a coastline that crosses the date line, instead of drawing it back across the whole map. */
function acrossDateLine(ring: Position[]) {
  let before = ring[0]?.[0] ?? 0;
  let shift = 0;
  return ring.map(([longitude = 0, latitude = 0]): [number, number] => {
    if (Math.abs(longitude - before) > 180) shift += longitude < before ? 360 : -360;
    before = longitude;
    return [latitude, longitude + shift];
  });
}
