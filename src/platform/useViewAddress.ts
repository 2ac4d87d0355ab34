/** The address under which a picture shows a stored file; none until it is known. */
export const useViewAddress = (file: string | undefined): string | undefined => file;
