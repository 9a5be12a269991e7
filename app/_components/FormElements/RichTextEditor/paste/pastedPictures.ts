/**
 * The URL to insert for a pasted image: a blob URL for embedded data, which is then uploaded, otherwise its own URL.
 * Null if the image has no data.
 */
export function toImageUrl(source: string) {
  const [, type, base64] = /^data:(image\/[\w+.-]+);base64,(.*)$/s.exec(source) ?? [];
  if (type && base64)
    return toBlobUrl(
      type,
      Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0)),
    );
  return /^(https?|blob):/.test(source) ? source : null;
}

/**
 * Word processors refer to files on the sender's disk in the HTML. The images themselves are in the rich text format,
 * in the same order.
 */
export function readRtfPictures(rtf: string) {
  const pictures = rtf.matchAll(/\\(png|jpeg)blip(?:\\[a-z]+-?\d*|\{[^{}]*\}|\s)*([\da-f\s]+)\}/gi);
  return Array.from(pictures, ([, type, hex = '']) => {
    const bytes = hex.replace(/\s/g, '').match(/../g) ?? [];
    return toBlobUrl(
      `image/${type}`,
      Uint8Array.from(bytes, (byte) => Number.parseInt(byte, 16)),
    );
  });
}

const toBlobUrl = (type: string, bytes: Uint8Array<ArrayBuffer>) =>
  URL.createObjectURL(new Blob([bytes], { type }));
