/*
 * Shows an address or a piece of HTML in a web page with a header, a progress bar and a page for
 * failures. The loaded page posts messages, from which a title is read if the header has none yet.
 * A failure swaps the page for the trouble view, and a retry mounts a new one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderApp, PageTrouble } from '@/components';
import { isWebSiteAddress } from '@/foundation/helpers/links';
import { WebviewHelper } from '@/foundation/helpers/WebviewHelper';
import { Colors } from '@/foundation/theme/Colors';
import { AppNavigator } from '@/navigation/AppNavigator';
import type { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';
import { WebPage } from '@/platform/webPage';

import { WebviewProgress } from './WebviewProgress';

/** The page tells its title, and may tell another one later. */
const TELL_TITLE = `window.ReactNativeWebView.postMessage(JSON.stringify({ title: document.title }));
${WebviewHelper.webviewConfig.addPostMessage()}`;

/**
 * Gives an empty string for whatever is no title: broken JSON, a `title` that is not a string, and
 * also the message "null", where taking the field throws.
 */
const titleIn = (message: string) => {
  try {
    const { title } = JSON.parse(message) as { title?: unknown };
    return typeof title === 'string' ? title : '';
  } catch {
    return '';
  }
};

/** A page or a text with markup in a plain browser of the app's own. */
export const WebviewScreen = ({ route: { params } }: ScreenProps<typeof ROUTE_NAMES.WEBVIEW>) => {
  // Kept from the first render, so later changes of the parameters do not load another page. If
  // both are given, `url` wins over `html`.
  const [{ url = '', html = '' }] = useState(params ?? {});
  // A title from the route stays. Otherwise the first one that is not empty is taken from the
  // page, and later ones are ignored.
  const [title, setTitle] = useState(params?.title ?? '');
  const [progress, setProgress] = useState(0);
  // `attempt` is the key of the web page. Going from 0 to 1 makes React mount a fresh one instead
  // of keeping the failed one; a failure itself leaves the number as it is.
  const [{ attempt, hasFailed }, setState] = useState({ attempt: 0, hasFailed: false });

  return (
    <View style={styles.page}>
      <HeaderApp title={title} />
      <WebviewProgress progress={progress} />
      {hasFailed ? (
        <PageTrouble
          onRetry={() => setState({ attempt: attempt + 1, hasFailed: false })}
          onBack={() => AppNavigator.goBack()}
        />
      ) : (
        <WebPage
          key={attempt}
          title={title}
          source={url ? { uri: url } : { html }}
          isOurs={isWebSiteAddress(url)}
          scriptFor={() => TELL_TITLE}
          onMessage={(message) => setTitle((current) => current || titleIn(message))}
          // Only the first page shows how it loads.
          onProgress={(next) => setProgress((current) => (current < 1 ? next : 1))}
          onFail={() => setState({ attempt, hasFailed: true })}
          style={styles.content}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flex: 1 },
});
