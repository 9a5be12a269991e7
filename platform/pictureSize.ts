interface Size {
  width: number | null;
  height: number | null;
}

const UNKNOWN: Size = { width: null, height: null };

/** Reads the size of an image in pixels. Returns no size for other files and rarer image formats. */
export function pictureSize(content: Uint8Array): Size {
  const view = new DataView(content.buffer, content.byteOffset, content.byteLength);
  if (view.byteLength < 24) return UNKNOWN;
  if (view.getUint32(0) === 0x89504e47) return { width: view.getUint32(16), height: view.getUint32(20) };
  if (view.getUint32(0) === 0x47494638)
    return { width: view.getUint16(6, true), height: view.getUint16(8, true) };
  return view.getUint16(0) === 0xffd8 ? jpegSize(view) : UNKNOWN;
}

/** A JPEG file is a sequence of segments, each with a type and a length. The start-of-frame segment holds the size. */
function jpegSize(view: DataView): Size {
  for (let offset = 2; offset + 9 <= view.byteLength; offset += 2 + view.getUint16(offset + 2)) {
    const kind = view.getUint16(offset);
    const isFrame = kind >= 0xffc0 && kind <= 0xffcf && ![0xffc4, 0xffc8, 0xffcc].includes(kind);
    if (isFrame) return { width: view.getUint16(offset + 7), height: view.getUint16(offset + 5) };
  }
  return UNKNOWN;
}
