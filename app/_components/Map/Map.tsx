/*
 * Draws the outlines of the countries as polygons on a Leaflet map, without a tile layer. An
 * effect loads the map service, builds the map in the placeholder element, adds the polygons and
 * then hands map and library to the caller, which can add layers of its own. The map object lives
 * in that effect, whose cleanup removes it. The state only decides whether a loader or an error is
 * shown with it.
 */
import { Error, Loader } from 'app/_components/elements';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { retryUntilSuccess } from 'app/_helpers/retry';
import styled from 'app/theme/styled';
import { useTheme } from 'app/theme/useTheme';
import type { Map as LeafletMap } from 'leaflet';
import { useEffect, useRef, useState } from 'react';
import { loadMapService, type MapService } from './loadMapService';

const START_ZOOM = 2;

interface MapProps {
  /** The initial center of the map. */
  defaultCenter: { lat: number; lng: number };
  /** Called with the map and its library when they have loaded. */
  onApiLoaded?: (api: { map: LeafletMap; maps: MapService }) => void;
}

/** A world map in the app's colors. */
export function Map({ defaultCenter, onApiLoaded }: MapProps) {
  const container = useRef<HTMLDivElement>(null);
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const start = useLatest({ defaultCenter, onApiLoaded });
  const { neutral } = useTheme().color;
  // Both are dependencies of the effect, so a theme change that alters them builds a new map and
  // reports it again.
  const [land, border] = [neutral[300], neutral[100]];

  useEffect(() => {
    let map: LeafletMap | undefined;
    let isUnmounted = false;
    void retryUntilSuccess(loadMapService, () => setState('failed')).then((maps) => {
      // Loading may end after an unmount or after new colors have started another run. A map
      // created then would have no cleanup left to remove it.
      if (isUnmounted || !container.current) return;
      const { defaultCenter: center, onApiLoaded: report } = start.current;
      map = maps.leaflet.map(container.current, {
        attributionControl: false,
        minZoom: 1,
        worldCopyJump: true,
      });
      map.setView(center, START_ZOOM);
      // Three copies side by side, so that no edge becomes visible.
      for (const turn of [-360, 0, 360]) {
        // The points hold latitude before longitude, so the turn is added to the second number:
        // 10.7 becomes -349.3, 10.7 and 370.7.
        const countries = maps.outlines.map((rings) =>
          rings.map((ring) => ring.map(([lat, lng]): [number, number] => [lat, lng + turn])),
        );
        maps.leaflet
          .polygon(countries, {
            fillColor: land,
            fillOpacity: 1,
            color: border,
            weight: 1,
            interactive: false,
          })
          .addTo(map);
      }
      // Also takes away the error, if one was shown before loading succeeded.
      setState('ready');
      report?.({ map, maps });
    });
    return () => {
      isUnmounted = true;
      map?.remove();
    };
  }, [start, land, border]);

  return (
    <StyledMap>
      <StyledPlace ref={container} role="application" aria-label="Map" />
      {state === 'loading' && <Loader size={50} />}
      {state === 'failed' && <Error>The map could not be loaded.</Error>}
    </StyledMap>
  );
}

const StyledMap = styled.div`
  position: relative;
  /* Keeps the controls of the map below the page's dialogs and menus. */
  isolation: isolate;
  width: 100%;
  height: 300px;
`;

const StyledPlace = styled.div`
  position: absolute;
  inset: 0;
  border-radius: 0.375rem;
  && {
    background: ${({ theme }) => theme.color.neutral[50]};
  }
  .leaflet-bar a {
    background: ${({ theme }) => theme.color.white};
    color: ${({ theme }) => theme.color.neutral[600]};
  }
`;
