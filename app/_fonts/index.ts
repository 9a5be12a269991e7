// The app's font comes with the build, so that it also shows offline and tells no outside host who reads.
import '@fontsource/assistant/200.css';
import '@fontsource/assistant/300.css';
import '@fontsource/assistant/400.css';
import '@fontsource/assistant/600.css';
import '@fontsource/assistant/700.css';
import '@fontsource/assistant/800.css';
