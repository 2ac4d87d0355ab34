import { Icon, ProgressBar, Rating } from 'design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { ProgressRing } from '#/widgets/ProgressRing';
import { Specimens } from '../Specimens';

const SIZES = ['xs', 'sm', 'md', 'lg', 'xl'] as const;

export function ProgressSection() {
  const [score, setScore] = useState(3.5);

  return (
    <>
      <Specimens title="Rating" isColumn>
        {SIZES.map((size) => (
          <Rating key={size} size={size} value={score} onValueChange={setScore} />
        ))}
      </Specimens>
      <Specimens title="Rating: numbered, disabled, one star" isColumn>
        {SIZES.map((size) => (
          <Rating
            key={size}
            variant="numbered"
            size={size}
            value={score}
            onValueChange={setScore}
          />
        ))}
        <Rating value={2.5} disabled />
        <Rating starCount={1} size="sm" />
      </Specimens>
      <Specimens title="ProgressBar" isColumn>
        {[0, 25, 60, 100, 150].map((progress) => (
          <ProgressBar key={progress} progress={progress} />
        ))}
        <ProgressBar progress={40} height={8} backgroundColor="light" />
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <ProgressBar progress={40} style={{ marginHorizontal: 16 }} />
          <Rating starCount={1} value={1} />
        </View>
      </Specimens>
      <Specimens title="ProgressRing">
        {[0, 25, 60, 100].map((progress) => (
          <ProgressRing key={progress} progress={progress} />
        ))}
        <ProgressRing progress={60} size={24} thickness={2}>
          <Icon name="Play1Fill" size={12} />
        </ProgressRing>
      </Specimens>
    </>
  );
}
