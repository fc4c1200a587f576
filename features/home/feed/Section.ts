import type { ComponentType } from 'react';
import type { CurrentRoute } from '@/common/links/Link';
import type { AppNavigation } from '@/common/navigation/AppNavigation';

export interface FeedProps {
  navigation: AppNavigation;
  route: CurrentRoute;
}

export interface SectionProps extends FeedProps {
  /** The section's key. */
  type: string;
  /** Hears, with `type`, whenever she opens something from the section. */
  onClick?(type?: string): void;
}

export type Sections<Key extends string> = Record<Key, ComponentType<SectionProps>>;
