import type { ResultOf } from 'gql.tada';
import type { QUERY_NEW_BANNER_GROUP } from '@/api/groups/banner';
import type { QUERY_COLLCTIONS } from '@/api/groups/collections';
import type { QUERY_ME } from '@/api/groups/me';
import type { QUERY_PRODUCTS_HYBRID } from '@/api/groups/products';

type ItemOf<Value> = Value extends readonly (infer Item)[] ? NonNullable<Item> : Value;

/** The record under a key of a server record: not null, and of a list one item. */
export type Member<Parent, Key extends keyof Parent> = ItemOf<NonNullable<Parent[Key]>>;

/** The record under a root field of a document's answer. */
export type Answer<Document, Key extends keyof ResultOf<Document>> = Member<
  ResultOf<Document>,
  Key
>;

/** What optional chaining into an answer gives. */
export type Maybe<Value> = Value | null | undefined;

/** Fields that a document must ask for. The service may leave any of them empty. */
export type Asked<Fields> = { [Name in keyof Fields]: Fields[Name] | null };

/** What a view reads of a record where not every document asks for all of it. */
export type Some<Fields> = { [Name in keyof Fields]?: Maybe<Fields[Name]> };

/** The same for all the records within it. */
export type Known<Value> = Value extends readonly (infer Item)[]
  ? readonly Known<Item>[]
  : Value extends object
    ? { [Name in keyof Value]?: Known<Value[Name]> | null }
    : Value;

/** A saved time comes back from the device as ISO text. */
export type SavedTime = Date | string;

export type Me = Answer<typeof QUERY_ME, 'me'>;

export type BannerGroup = Answer<typeof QUERY_NEW_BANNER_GROUP, 'banner_group'>;
export type Banner = Member<BannerGroup, 'banners'>;

export type BrowseCollection = Answer<typeof QUERY_COLLCTIONS, 'browse_collections'>;

export type ProductHybrid = Answer<typeof QUERY_PRODUCTS_HYBRID, 'product_hybrid'>;
