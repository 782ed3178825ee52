/** Takes the new values, except in fields that have been edited since `unedited`. */
export function keepEdits<Values extends object>(
  values: Values,
  unedited: Values,
  next: Values,
): Values {
  const names = Object.keys(next) as (keyof Values)[];
  const edited = names.filter((name) => values[name] !== unedited[name]);
  return { ...next, ...Object.fromEntries(edited.map((name) => [name, values[name]])) };
}
