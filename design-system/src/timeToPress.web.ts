/** A browser has no such setting. */
export const timeToPress = (usual: number) => usual;
