import type { Layer, Map as LeafletMap } from 'leaflet';
import { useEffect, useState } from 'react';
import type { MapService } from './loadMapService';
import { Map } from './Map';

interface HeatRecord {
  latitude: number;
  longitude: number;
  /** The weight of the point. */
  deviations?: number;
}

/** From no intensity to the highest. The lowest is rendered transparent. */
const COLORS = [
  [0, 255, 255],
  [0, 255, 255],
  [0, 191, 255],
  [0, 127, 255],
  [0, 63, 255],
  [0, 0, 255],
  [0, 0, 223],
  [0, 0, 191],
  [0, 0, 159],
  [0, 0, 127],
  [63, 0, 91],
  [127, 0, 63],
  [191, 0, 31],
  [255, 0, 0],
];
const gradient = Object.fromEntries(
  COLORS.map((color, index) => [index / (COLORS.length - 1), `rgb(${color.join()})`]),
);

/** Converts the data to weighted points. Also returns the intensity that gets the last color. */
function toHeat(data: readonly HeatRecord[]) {
  const points = data.map(({ latitude, longitude, deviations = 0 }): [number, number, number] => [
    latitude,
    longitude,
    deviations,
  ]);
  const max = Math.max(0, ...data.map(({ deviations = 0 }) => deviations)) / 2;
  return { points, max };
}

/** A heat map. Needs at least one record, on which the map is centered. */
export function HeatMap({ data }: { data: readonly HeatRecord[] }) {
  const [api, setApi] = useState<{ map: LeafletMap; maps: MapService }>();
  const { latitude: lat = 0, longitude: lng = 0 } = data[0] ?? {};

  useEffect(() => {
    if (!api) return;
    const { map, maps } = api;
    const { points, max } = toHeat(data);
    const pane = map.getPane('heat') ?? map.createPane('heat');
    Object.assign(pane.style, { opacity: 0.7, zIndex: 450, pointerEvents: 'none' });
    const options = { pane: 'heat', radius: 25, max, gradient, maxZoom: map.getZoom() };
    // The type definitions are for the next version of the library.
    const layer = new maps.HeatLayer(points, options) as unknown as Layer;
    map.addLayer(layer);
    return () => void layer.remove();
  }, [api, data]);

  useEffect(() => {
    api?.map.panTo({ lat, lng });
  }, [api, lat, lng]);

  return <Map defaultCenter={{ lat, lng }} onApiLoaded={setApi} />;
}
