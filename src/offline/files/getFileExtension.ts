/** The extension of an address, which becomes part of a path: letters and digits, or the given one. */
export const getFileExtension = (address: string, other: string): string =>
  /\.([a-z0-9]{1,5})$/i.exec(address.replace(/\?.*/s, ''))?.[1] ?? other;
