import type { Maybe } from '../records';

/** Where the customer met a product. */
export interface ReportData {
  /** Of the screen's query. */
  variables?: Maybe<object>;
  column?: Maybe<string>;
  /** The screen's route name. */
  router?: Maybe<string>;
  /** The place in a list, counted from 0. A detail screen has none. */
  index?: Maybe<number>;
}

/** Tells the server from where a product was added to the closet or the tote. */
export interface StatisticsStruct {
  column_name?: string;
  router?: string;
  /** The variables of the screen's query, as JSON. */
  filter_and_sort?: string;
  page_type: 'list' | 'detail';
  /** Counted from 1; for a list only. */
  index?: number;
}

export function getStatisticsStruct(report: ReportData): StatisticsStruct {
  const { column, router, variables, index } = report;
  return {
    ...(column && { column_name: column }),
    ...(router && { router }),
    ...(variables && { filter_and_sort: JSON.stringify(variables) }),
    ...(typeof index === 'number'
      ? { page_type: 'list', index: index + 1 }
      : { page_type: 'detail' }),
  };
}
