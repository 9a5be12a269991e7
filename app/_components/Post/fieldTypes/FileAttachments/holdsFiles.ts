const FILE_FIELD_TYPES = ['atoms', 'files', 'images', 'video_private'];

/** Whether the values of such a field are lists of files. */
export const holdsFiles = (fieldType: string) => FILE_FIELD_TYPES.includes(fieldType);
