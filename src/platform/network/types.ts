/** Null while it is not determined yet. */
export type InternetReachability = boolean | null;
