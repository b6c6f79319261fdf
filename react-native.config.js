/** The phone's web views are the library's with clients of our own (modules/web-views). */
module.exports = {
  dependencies: {
    'react-native-webview': {
      platforms: {
        android: {
          packageImportPath: 'import com.zevlora.webviews.GuardedWebViewPackage;',
          packageInstance: 'new GuardedWebViewPackage()',
        },
      },
    },
  },
};
