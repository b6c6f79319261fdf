type IdName = 'id' | `${string}Id` | 'promotion' | 'promotions';

type Counted<Ids> = Ids extends string ? number | string : Ids extends string[] ? (number | string)[] : Ids;

/** A record as the back ends write it: they count most of the ids that the app reads as texts. */
export type AsWritten<Value> = Value extends (infer Entry)[]
  ? AsWritten<Entry>[]
  : Value extends object
    ? { [Name in keyof Value]: Name extends IdName ? Counted<Value[Name]> : AsWritten<Value[Name]> }
    : Value;
