// Videos play in native code, which the package expects as soon as it is loaded.
jest.mock('expo-video', () => ({ useVideoPlayer: () => ({}), VideoView: 'VideoView' }));
