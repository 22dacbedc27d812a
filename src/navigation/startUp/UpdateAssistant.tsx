/*
 * Fetches the hot-fix package from the route's parameters once the screen has mounted, and shows
 * the share received as text and as a bar. The outcome is put as a question in a bottom sheet:
 * restart into the finished package, try again, or leave. Leaving replaces the whole stack with
 * the authentication stack, which is also the one way out when there is no package or the download
 * throws.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Greeting } from '@/components/basics/Greeting';
import { ProgressBar } from '@/components/basics/ProgressBar';
import { Text } from '@/components/basics/Text';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { AppDialog, type IDecisionBottomSheetProps } from '../AppDialog';
import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES } from '../routeNames';
import type { ScreenProps } from '../routeParams';

const ask = (question: IDecisionBottomSheetProps) => AppDialog.showDecisionBottomSheet(question, false);
const startAgain = () => AppNavigator.replaceAllStack(ROUTE_NAMES.AUTHENTICATE_STACK);

/** Downloads the package that the person agreed to, and restarts the app into it. */
export const UpdateAssistant = ({ route: { params } }: ScreenProps<typeof ROUTE_NAMES.UPDATE_ASSISTANT>) => {
  const { hotFixPackageInfo } = params ?? {};
  const [percent, setPercent] = useState(0);

  const update = async () => {
    // A retry passes through here again, so the bar starts over from zero.
    setPercent(0);
    try {
      if (!hotFixPackageInfo) throw new Error('There is no package');
      // A size of 0, or none, becomes 1 and keeps the division finite. With 2,000 expected, 500
      // received gives 0.25 and shows 25 %; the clamp below holds the figure at 100 if more
      // arrives than was announced.
      const size = hotFixPackageInfo.packageSize || 1;
      const ready = await hotFixPackageInfo.download((received) =>
        setPercent(Math.round(Math.min(1, Math.max(0, received / size)) * 100)),
      );
      // A download that resolves to nothing can be retried; one that rejects ends in the catch
      // block, which offers no retry.
      if (ready) {
        ask({
          title: 'Download update completed',
          desciption: 'Please restart to install new update',
          lstDecisions: [{ title: 'Restart now', onTapped: () => void ready.install() }],
        });
      } else {
        ask({
          title: 'Unable to Install Update',
          desciption: 'An error occurred installing update',
          lstDecisions: [
            { title: 'Retry', onTapped: () => void update() },
            { title: 'Cancel update', decisionType: 'negative', onTapped: startAgain },
          ],
        });
      }
    } catch {
      ask({
        title: 'Update is unavailable right now',
        desciption: 'The requested update is not available. Please check or try again later.',
        lstDecisions: [{ title: 'OK', onTapped: startAgain }],
      });
    }
  };
  // As an effect event, the download can start from an effect without dependencies, so the renders
  // that setPercent causes don't start it again.
  const begin = useEffectEvent(update);
  useEffect(() => void begin(), []);

  return (
    <View style={styles.page}>
      <Greeting />
      <View style={styles.line}>
        <Text style={styles.progress}>Updating ...</Text>
        <Text style={styles.progress}>{`${percent} %`}</Text>
      </View>
      <ProgressBar
        aria-label="Updating ..."
        progress={percent / 100}
        containerStyle={styles.track}
        progressStyle={styles.bar}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, padding: 24, backgroundColor: Colors.green1 },
  line: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 8 },
  progress: { fontFamily: Fonts.Urbanist_Medium, fontSize: 16, color: Colors.primary },
  track: { height: 15, padding: 0, overflow: 'hidden', backgroundColor: Colors.white },
  bar: { height: 15 },
});
