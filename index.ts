import 'expo'; // first: it installs the loader that import() needs in the browser
