/*
 * Renders charts, a heat map, video players, images and file entries from sample data held in the
 * module. Most specimens are static. The playable video is the exception: its clip is recorded
 * after mounting, and the player appears once the recording is ready. The player's code is loaded
 * on demand, apart from this module.
 */
import { AreaSpline, PieChart } from 'app/_components/Charts';
import { InlineFile } from 'app/_components/File';
import { ImageCropSelector } from 'app/_components/ImageCropSelector';
import { ImagePreloader } from 'app/_components/ImagePreloader';
import { HeatMap } from 'app/_components/Map';
import { Specimen } from 'app/_views/KitView/Specimen';
import { recordClip } from 'app/testing/recordClip';
import styled from 'app/theme/styled';
import { lazy, useEffect, useState } from 'react';

/**
 * React.lazy needs the imported module to have a default export. Until it has loaded, rendering a
 * player suspends, and the nearest Suspense boundary above shows its fallback.
 */
const VideoPlayer = lazy(() => import('app/_components/VideoPlayer/VideoPlayer'));

/**
 * Labels '1 May' to '14 May', matched to views by position: the peak of 31 at index 10 belongs to
 * '11 May'. Both lists have 14 entries and should change length together.
 */
const days = Array.from({ length: 14 }, (_, day) => `${day + 1} May`);
const views = [3, 8, 2, 0, 0, 14, 22, 19, 7, 9, 31, 12, 4, 6];
/**
 * The shares add up to 100 (61 + 24 + 9 + 6), so they can be read as percentages.
 */
const browsers = [
  { name: 'Chrome', y: 61 },
  { name: 'Safari', y: 24 },
  { name: 'Firefox', y: 9 },
  { name: 'Others', y: 6 },
];
/**
 * Covers both signs of each coordinate: a negative longitude lies west of Greenwich and a negative
 * latitude south of the equator.
 */
const visitors = [
  { latitude: 59.9, longitude: 10.7, deviations: 10 },
  { latitude: 60.4, longitude: 5.3, deviations: 6 },
  { latitude: 40.7, longitude: -74, deviations: 4 },
  { latitude: -33.9, longitude: 151.2, deviations: 1 },
];
/**
 * An image written into its own URL, so showing it needs no request. The colour is a name because
 * the # of a hex colour would start the URL's fragment and cut the picture off.
 */
const picture = `data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" width="320" height="200"><rect width="320" height="200" fill="teal"/></svg>`;

export default function Media() {
  return (
    <>
      <Specimen name="Area spline">
        <StyledCard>
          <AreaSpline series={[{ data: views }]} categories={days} />
        </StyledCard>
      </Specimen>
      <Specimen name="Pie">
        <StyledCard>
          <PieChart series={[{ name: 'Views', data: browsers }]} />
        </StyledCard>
      </Specimen>
      <Specimen name="Heat map">
        <StyledCard>
          <HeatMap data={visitors} />
        </StyledCard>
      </Specimen>
      <Specimen name="Video">
        <StyledCard>
          <Clip />
        </StyledCard>
      </Specimen>
      <Specimen name="Video that can't be played">
        <StyledCard>
          <VideoPlayer playerOptions={{ sources: [{ src: 'data:,' }], controls: true }} />
        </StyledCard>
      </Specimen>
      <Specimen name="Images">
        <ImagePreloader src={picture} height={200} onClick={() => undefined} />
        <ImagePreloader src="data:," height={200} />
      </Specimen>
      <Specimen name="Image of a fixed size">
        <ImageCropSelector
          label="Icon"
          buttonText="Choose"
          width={256}
          height={256}
          scale={2}
          accept="image/png"
          onChange={() => undefined}
        />
        <ImageCropSelector
          label="Icon"
          buttonText="Choose"
          width={256}
          height={256}
          scale={2}
          rounded
          defaultUrl={picture}
          onChange={() => undefined}
        />
      </Specimen>
      <Specimen name="Files">
        <StyledCard>
          <InlineFile file={{ name: 'Timetable.pdf', size: 2500 }} />
          <InlineFile
            uploading
            file={{ name: 'Minutes of the meeting about the new pier and its lights.docx', size: 1234567 }}
          />
        </StyledCard>
      </Specimen>
    </>
  );
}

/**
 * Renders nothing until the clip exists. If recording fails, the error goes to the console and the
 * specimen stays empty.
 */
function Clip() {
  const [clip, setClip] = useState<string>();
  // The empty dependency list ties the recording to mounting, so the render caused by setClip
  // doesn't start another one.
  useEffect(() => {
    recordClip().then(setClip, console.error);
  }, []);
  return (
    clip && <VideoPlayer playerOptions={{ sources: [{ src: clip, type: 'video/webm' }], controls: true }} />
  );
}

const StyledCard = styled.div`
  width: 26rem;
  max-width: calc(100vw - 2rem);
`;
