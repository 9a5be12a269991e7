import { createContext, useContext } from 'react';

interface PostContextValue {
  /** The post as the server has it; absent where none is shown. */
  saved?: { id: number };
}

export const PostContext = createContext<PostContextValue>({});

/** The post that the surrounding page shows. */
export const usePostContextState = () => useContext(PostContext);
