import { type ComponentType, createContext, use } from 'react';

const ReleaseContext = createContext(false);

/** While its value is true, the pictures below it let go of their memory. */
export const ReleaseObserverProvider = ReleaseContext.Provider;
export const ReleaseObserverConsumer = ReleaseContext.Consumer;

export const useIsReleased = () => use(ReleaseContext);

export interface ReleaseProps {
  shouldReleaseCurrentComponent?: boolean;
}

/** Hands the flag to a view as a prop. */
export function ReleaseObserver<Props extends ReleaseProps>(View: ComponentType<Props>) {
  return function WithReleaseFlag(props: Props) {
    return <View shouldReleaseCurrentComponent={useIsReleased()} {...props} />;
  };
}
