import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { WEBSITE_HOST } from '#/core/websiteHost';

export function useLeaderboardSection() {
  const { openUrl } = useOpenUrl();
  return { onPress: () => void openUrl(`https://${WEBSITE_HOST}/leaderboard`).catch(() => {}) };
}
