const FILE_FIELD_TYPES = ['atoms', 'files', 'images', 'video_private'];

/** Whether the values of this field type are lists of files. */
export const holdsFiles = (fieldType: string) => FILE_FIELD_TYPES.includes(fieldType);
