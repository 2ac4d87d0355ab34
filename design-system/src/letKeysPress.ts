/** A phone does by itself what this does in a browser. */
export const letKeysPress = () => {};
