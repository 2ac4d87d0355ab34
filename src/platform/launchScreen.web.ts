export const launchedAt = 0;

/** The page comes with its launch screen, which lies beneath the app. */
export function keepLaunchScreen() {}

export function hideLaunchScreen() {
  document.getElementById('launch')?.remove();
}
