let tell: () => void;

/** Comes true once a list stands on the screen: what was first to be seen is there, and the line is free. */
export const firstList = new Promise<void>((resolve) => {
  tell = resolve;
});

export const tellOfFirstList = () => tell();
