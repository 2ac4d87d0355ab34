import type { PickedFile } from './pickedFile';

export const bringHere = async (file: PickedFile) => file;

export const toUpload = ({ file, name, type }: PickedFile) =>
  new File(file ? [file] : [], name, { type: type ?? file?.type });

/** It goes with the page that it was picked on. */
export const isFileThere = ({ file }: PickedFile) => file instanceof Blob;

/** There is none. */
export const removeCopy = (_: PickedFile) => {};
