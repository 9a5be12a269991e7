/** The number of poster images offered for a video. */
export const STILLS = 4;

/** Draws a placeholder for a frame of a video, since the platform can't decode videos. */
export function drawStill(name: string, still: number) {
  const hue = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), still * 40) % 360;
  const sun = 140 + still * 230;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1280 720">
    <rect width="1280" height="720" fill="hsl(${hue} 45% 72%)"/>
    <circle cx="${sun}" cy="250" r="90" fill="hsl(${(hue + 40) % 360} 90% 88%)"/>
    <path d="M0 430 Q320 ${340 + still * 20} 640 430 T1280 410 V720 H0Z" fill="hsl(${hue} 40% 42%)"/>
    <path d="M0 540 Q320 500 640 540 T1280 530 V720 H0Z" fill="hsl(${hue} 45% 26%)"/>
  </svg>`;
}
