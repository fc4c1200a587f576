declare module 'area-data/pcaa' {
  /** The names of the divisions under each code, by their own codes. The country is "86". */
  const divisions: Record<string, Record<string, string> | undefined>;
  export default divisions;
}
