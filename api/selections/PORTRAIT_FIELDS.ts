/**
 * Selects an id and a name, with one experiment, `virtual`.
 */
export const PORTRAIT_FIELDS = `
  id
  name
  experiments {
    virtual {
      ended_at
      group
      visible
    }
  }
` as const;
