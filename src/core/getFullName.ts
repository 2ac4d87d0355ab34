interface Named {
  first_name?: string | null;
  last_name?: string | null;
}

/** A person's names as one; the platform may leave out either of them. */
export const getFullName = ({ first_name, last_name }: Named): string =>
  [first_name, last_name]
    .map((name) => name?.trim())
    .join(' ')
    .trim();
