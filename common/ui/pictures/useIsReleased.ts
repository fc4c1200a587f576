import { createContext, use } from 'react';

/** While it is true, the pictures below let go of their memory. */
export const ReleaseContext = createContext(false);

export const useIsReleased = () => use(ReleaseContext);
