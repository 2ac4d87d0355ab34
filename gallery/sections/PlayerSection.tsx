import { AppButton, AppText } from 'design-system';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { CartActionsContext, initialContextState } from '#/cart/CartContext';
import type { Course } from '#/core/records/Course';
import { watchNetwork } from '#/platform/network';
import { Player } from '#/player/Player';
import { PlayerContext, type PlayerHandle, type PlayerUrl } from '#/player/PlayerContext';
import { Specimens } from '../Specimens';

/** Where the demo server's films are; a gallery on a port of its own takes `?files=http://…/files`. */
const files = new URLSearchParams(window.location.search).get('files') ?? '/files';

watchNetwork();

const lesson = { sdUrl: `${files}/lesson-480.mp4`, hdUrl: `${files}/lesson-720.mp4` };
const course = { product: { attribute_type: 'course' } } as Course;
const cartActions = { ...initialContextState, setIsPlaying: () => {} };

export function PlayerSection() {
  const [url, setUrl] = useState<PlayerUrl>(lesson);
  const [fullScreen, setFullScreen] = useState(false);
  const [log, setLog] = useState<string[]>([]);
  const player = useRef<PlayerHandle>(null);
  const note = (line: string) => setLog((lines) => [line, ...lines].slice(0, 8));

  return (
    <CartActionsContext value={cartActions}>
      <PlayerContext
        value={{ url, subtitle: `${files}/lesson.srt`, course, fullScreen, setFullScreen }}
      >
        <Player
          ref={player}
          coverImage={`${files}/covers/1014.svg`}
          nextStepTitle="درس دوم: متغیرها"
          onNextStepPress={() => {
            note('next');
            setUrl({ ...lesson });
            player.current?.play();
          }}
          onPlay={() => note('play')}
          onEnd={() => note('end')}
        />
      </PlayerContext>
      <Specimens title="From outside">
        <AppButton size="sm" title="seek 70" onPress={() => player.current?.seek(70)} />
        <AppButton size="sm" title="pause" onPress={() => player.current?.pause()} />
        <AppButton size="sm" title="another" onPress={() => setUrl({ ...lesson })} />
        <AppButton
          size="sm"
          title="missing"
          onPress={() => setUrl({ sdUrl: `${files}/none.mp4`, hdUrl: `${files}/none.mp4` })}
        />
      </Specimens>
      <View>
        <AppText textAlign="left">{log.join(', ')}</AppText>
      </View>
    </CartActionsContext>
  );
}
