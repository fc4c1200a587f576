import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { ProductsTabName, RouteName, ScreenProps } from './ScreenProps';

/** What a link or a push brings: any part may be missing. */
type Brought<Value> = Value extends object
  ? { readonly [Key in keyof Value]?: Brought<Value[Key]> | null }
  : Value;

type Id = string | number | boolean | null | undefined;

interface RouteFacts<Params> {
  /**
   * The id of the thing that it shows, where there are many. Another one opens over it, and going back
   * leads to the first. Without it, the open screen gets the new parameters.
   */
  shows?(params: Brought<NonNullable<Params>>): Id | readonly (Id | readonly Id[])[];
  /** A visitor would find nothing there, or wait for ever. A link or a push lets her sign in first. */
  needsCustomer?: true;
  /** It tells her that something has happened, or leads there. No link may: anybody can write one. */
  isOutcome?: true;
  /** Beyond the stack's defaults. */
  options?: NativeStackNavigationOptions;
  /** The tabs, the top tabs of `Products` or the guide, where it isn't the main stack. */
  heldBy?: 'root' | 'Products' | 'guide';
}

/** What is known of a route before its screen has been loaded. */
export interface Route<Params = unknown> extends RouteFacts<Params> {
  /** Only for the types: it is never set. */
  params: Params;
}

/** A row of an area's `routes.ts`. */
export const route = <Params = undefined>(facts: RouteFacts<Params> = {}) => facts as Route<Params>;

export type ParamsOf<Routes extends Record<string, Route>> = {
  [Name in keyof Routes]: Routes[Name]['params'];
};

/** Loads the file whose default export a route shows. Top tabs come with the screen that holds them. */
export type Screens<Routes> = {
  [Name in Exclude<keyof Routes & RouteName, ProductsTabName>]: () => {
    default: ComponentType<ScreenProps<Name>>;
  };
};

/** The swipe-back gesture can't close the screen; its own controls and the back key still do. */
export const noSwipe = { gestureEnabled: false } as const;
export const fromBottom = { animation: 'slide_from_bottom' } as const;
