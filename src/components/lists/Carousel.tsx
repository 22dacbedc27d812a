/*
 * Shows slides as an endless ring driven by one shared number, `position`, which counts slides and
 * is never wrapped itself. The timer and the swipe move it, and each `Place` works out its own
 * offset and size from it without a React render. A reaction wraps it into `animValue` for the
 * owner and into the state `current`, which decides which slides are mounted, which one takes
 * taps, and when the timer starts anew.
 */
import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppConstants } from '@/foundation/constants/AppConstants';

import { Pressable } from '../basics/Pressable';

interface Props<Slide> {
  data: readonly Slide[];
  renderSlide: (slide: Slide) => ReactElement;
  /** Without it a slide's own controls take the taps. */
  onTappedSlide?: (slide: Slide) => void;
  /** Moves only by hand. */
  isPatient?: boolean;
  width: number;
  height: number;
  /** Gets where the carousel stands, for the dots of `Pagination`. */
  animValue: SharedValue<number>;
}

/** How far the next slide shows while one moves, and its size. */
const OVERLAP = 20;
const AWAY = 0.85;
const DURATION = { duration: 350 };

/**
 * Wraps a position into the range from 0 up to, but not including, `length`. The second `%` is for
 * negative positions, as after a swipe back from the first slide: with 5 slides, -1 becomes (-1 +
 * 5) % 5 = 4. A length of 0 would give NaN, hence the `length || 1` in the reaction.
 */
const around = (position: number, length: number) => {
  'worklet';
  return ((position % length) + length) % length;
};

/** Slides that go round, one at a time, by a swipe or by themselves. */
export const Carousel = <Slide,>({
  data,
  renderSlide,
  onTappedSlide,
  isPatient = false,
  width,
  height,
  animValue,
}: Props<Slide>) => {
  const { length } = data;
  const position = useSharedValue(0);
  // Where `position` stood when the swipe began; both the drag and the limit of one slide are
  // measured from here.
  const from = useSharedValue(0);
  const [current, setCurrent] = useState(0);
  /** A swipe that ends over a slide is no tap on it. */
  const isSwiped = useSharedValue(false);

  const navigation = useContext(NavigationContext);
  // Stops only the automatic play; swipes still work.
  const isStill = useReducedMotion() || isPatient;
  useEffect(() => {
    if (length < 2 || isStill) return;
    const timer = setInterval(() => {
      // Without a navigator around it `navigation` is undefined, and the comparison with `false`
      // lets the slides run. On a screen out of focus the timer goes on but moves nothing.
      if (navigation?.isFocused() !== false) position.set(withTiming(Math.round(position.get()) + 1, DURATION));
    }, AppConstants.CAROUSEL_PLAY_INTERVAL);
    return () => clearInterval(timer);
    // After a swipe a slide stays for its whole time.
  }, [length, isStill, navigation, position, current]);

  useAnimatedReaction(
    () => around(position.get(), length || 1),
    (progress, before) => {
      animValue.set(progress);
      // Rounding can reach `length` itself, so the result is wrapped again: with 5 slides, 4.6
      // rounds to 5 and becomes 0. React hears of it on the first run and when the nearest slide
      // changes, not on every frame.
      const index = around(Math.round(progress), length || 1);
      if (before === null || index !== around(Math.round(before), length || 1)) scheduleOnRN(setCurrent, index);
    },
    [length],
  );

  const swipe = Gesture.Pan()
    .enabled(length > 1)
    .activeOffsetX([-10, 10])
    .onBegin(() => isSwiped.set(false))
    .onStart(() => {
      // Runs only once the finger has moved about 10 points sideways, so a plain tap leaves the
      // flag false.
      isSwiped.set(true);
      from.set(position.get());
    })
    .onUpdate(({ translationX }) => position.set(from.get() - translationX / width))
    .onEnd(({ velocityX }) => {
      // Adds the way the slide would go in a fifth of a second at its last speed, then allows one
      // slide at most from the start. At a width of 400, begun at 2 and dragged to 2.3 with a
      // velocity of -600, it gives 2.3 + 0.3 = 2.6 and settles on 3.
      const thrown = position.get() - (velocityX * 0.2) / width;
      const start = Math.round(from.get());
      position.set(withTiming(Math.min(Math.max(Math.round(thrown), start - 1), start + 1), DURATION));
    });

  // Keeps the current slide and its neighbour on either side mounted. With 5 slides and `current`
  // at 0, index 4 counts as near because it is `length - 1` ahead.
  const isNear = (index: number) => [0, 1, length - 1].includes(around(index - current, length));
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.frame, { width, height }]}>
        {data.map((slide, index) =>
          isNear(index) ? (
            <Place key={index} {...{ index, length, position, width }} isHidden={index !== current}>
              {onTappedSlide ? (
                <Pressable
                  activeOpacity={0.9}
                  onPress={() => isSwiped.get() || onTappedSlide(slide)}
                  style={StyleSheet.absoluteFill}
                >
                  {renderSlide(slide)}
                </Pressable>
              ) : (
                renderSlide(slide)
              )}
            </Place>
          ) : null,
        )}
      </View>
    </GestureDetector>
  );
};

interface PlaceProps {
  index: number;
  length: number;
  position: SharedValue<number>;
  width: number;
  isHidden: boolean;
  children: ReactElement;
}

const Place = ({ index, length, position, width, isHidden, children }: PlaceProps) => {
  const placed = useAnimatedStyle(() => {
    // Takes the shorter way round the ring: with 5 slides at position 0, index 4 is 4 ahead, more
    // than 2.5, and so lies at -1, just to the left.
    const ahead = around(index - position.get(), length);
    const distance = ahead > length / 2 ? ahead - length : ahead;
    const scale = 1 - Math.min(Math.abs(distance), 1) * (1 - AWAY);
    return { transform: [{ translateX: distance * (width - OVERLAP) }, { scale }] };
  });
  return (
    <Animated.View aria-hidden={isHidden} style={[StyleSheet.absoluteFill, isHidden ? styles.below : null, placed]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  below: { zIndex: -1, pointerEvents: 'none' },
});
