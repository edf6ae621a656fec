/** Lets a browser fetch the parts of the code that a page brings with `import()`. To be imported before anything else. */
import 'expo/src/async-require';
