import { AppBadge, Tooltip } from 'design-system';
import { View } from 'react-native';
import { Specimens } from '../Specimens';

export function TooltipSection() {
  return (
    <Specimens title="position">
      <View style={{ flex: 1, alignItems: 'center', gap: 80, paddingVertical: 120 }}>
        {(['top', 'bottom', 'left', 'right'] as const).map((position) => (
          <Tooltip
            key={position}
            position={position}
            title="گواهی معتبر"
            icon="Medal"
            description="پس از پایان دوره صادر می‌شود."
            maxWidth={position === 'top' ? 300 : 140}
            primaryAction={position === 'top' ? { title: 'بیشتر' } : undefined}
            secondaryAction={position === 'top' ? { title: 'فهمیدم' } : undefined}
          >
            <AppBadge label={position} size="md" color="brand" />
          </Tooltip>
        ))}
      </View>
    </Specimens>
  );
}
