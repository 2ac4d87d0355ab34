/*
 * Gives a press handler that opens the leaderboard path.
 */
import { useOpenLink } from '#/widgets/links/useOpenLink';

export function useLeaderboardSection() {
  const openLink = useOpenLink();
  return { onPress: () => openLink('/leaderboard') };
}
