/*
 * Derives record types from the schema's introspection types: a type's name selects its fields,
 * and each field's kind is unwrapped recursively into a TypeScript value.
 */
import type { introspection_types as Schema } from '@/api/schema-types';

export type TypeName = {
  [Name in keyof Schema]: Schema[Name] extends { kind: 'OBJECT' } ? Name : never;
}[keyof Schema];

export type FieldName<Type extends TypeName> = keyof Schema[Type]['fields'];

/** A record of a type of the schema. A misspelt field would answer null; this catches it. */
export type Answer<Type extends TypeName> = {
  /**
   * Null is allowed even where the schema says NON_NULL, as Value merely strips that wrapper.
   */
  [Field in FieldName<Type>]?: Schema[Type]['fields'][Field] extends { type: infer Kind }
    ? Value<Kind> | null
    : never;
} & { __typename?: Type };

type Scalars = { ID: string; String: string; Int: number; Float: number; Boolean: boolean };

/**
 * Enums, unions and custom scalars match no branch and end as unknown.
 */
type Value<Kind> = Kind extends { kind: 'NON_NULL'; ofType: infer Inner }
  ? Value<Inner>
  : Kind extends { kind: 'LIST'; ofType: infer Item }
    ? Value<Item>[]
    : Kind extends { name: infer Name extends TypeName }
      ? Answer<Name>
      : Kind extends { name: infer Name extends keyof Scalars }
        ? Scalars[Name]
        : unknown;
