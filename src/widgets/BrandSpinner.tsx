import { Spinner, useTheme } from 'design-system';

/** Stands on a page's ground; a spinner's own white is for what is filled with colour. */
export const BrandSpinner = ({ size }: { size?: number }) => (
  <Spinner size={size} color={useTheme().color.icon.brand} />
);
