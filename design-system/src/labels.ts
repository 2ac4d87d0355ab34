type Given<Labels> = { [Name in keyof Labels]?: Labels[Name] | null };

/** A component's words: its own where no other is given. An empty one counts as given. */
export function labelsOf<Labels extends Record<string, string>>(
  own: Labels,
  given?: Given<Labels>,
): Labels {
  const words = Object.entries(own).map(([name, word]) => [name, given?.[name] ?? word]);
  return Object.fromEntries(words);
}
