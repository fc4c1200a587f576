import { createContext } from 'react';

/** True where she can't see it: a spinner ends its round there, as a phone draws for as long as one turns. */
export const RestContext = createContext(false);
